import { avatars as texts } from 'config/copy/homeWifi/profiles';
import { Pod } from 'content/pod';
import type { BroadbandIconType } from 'core/gateway/schema';
import { moveByArrows } from 'design/choices/moveByArrows';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { AVATARS_POD, type Avatar, toMediaKey } from '../../network/model';
import { AvatarIcon } from './AvatarIcon';

type Props = {
  avatars: readonly Avatar[];
  /** The identifier of the selected avatar. */
  avatarSelection?: string;
  setAvatarSelection(identifier: BroadbandIconType): void;
};

/**
 * Renders the avatars to choose from for a profile or a schedule. The surrounding CMS page must
 * include the content pod with the avatars.
 */
export function AvatarSelector({ avatars, avatarSelection, setAvatarSelection }: Props) {
  const styles = useThemedStyles(createStyles);
  const selected = avatars.findIndex(({ identifier }) => identifier === avatarSelection);

  return (
    <Pod podKey={AVATARS_POD}>
      {({ getMedia }) => (
        <View
          {...moveByArrows}
          role="radiogroup"
          aria-label={texts.accessibilityLabel}
          style={styles.grid}
          testID="avatar-selector"
        >
          {avatars.map(({ identifier, uri }, index) => {
            const picture = getMedia(toMediaKey(uri))?.asset;
            return (
              <View key={identifier} style={styles.cell}>
                <AvatarIcon
                  uri={picture?.url ?? ''}
                  label={picture?.description || `icon-${index + 1}`}
                  selected={index === selected}
                  isTabStop={index === Math.max(selected, 0)}
                  onPress={() => setAvatarSelection(identifier)}
                />
              </View>
            );
          })}
        </View>
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s },
  cell: { width: '25%', alignItems: 'center' },
}));
