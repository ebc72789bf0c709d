import { Pod } from 'content/pod';
import type { IconDrawing } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { SmallTile } from 'design/tiles';

export type TileDescription = {
  /** The button in the tiles' pod whose text it bears. */
  textId: string;
  icon: IconDrawing;
  analyticsElement: string;
  onPress?: () => void;
};

type Props = TileDescription & { index: number; testID: string };

export function HubNovaTile({ textId, icon: Icon, index, testID, ...press }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Pod podKey="zuviz3.hubNovaTiles">
      {({ getCtaText }) => (
        <SmallTile
          {...press}
          text={getCtaText(textId)}
          icon={<Icon size={32} gradient="bbPrimaryGradient" />}
          gradientStyle="bbPrimaryGradient"
          noPadding
          containerStyle={styles.tile}
          viewStyle={styles.content}
          iconContainerStyle={styles.icon}
          testID={`${testID}-${index}`}
        />
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  tile: { flex: 1, minHeight: 'auto' },
  content: { paddingVertical: spacing.m, paddingHorizontal: spacing.xs },
  icon: { height: 32 },
}));
