import { tv } from 'config/copy/tv';
import { SectionButton } from 'content/buttons';
import { CmsImage } from 'content/media';
import { PodSection, SectionText } from 'content/pod';
import type { ContentCta, ContentMedia, ContentSection } from 'core/content';
import { Card } from 'design/cards';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { useSalesStyles } from '../pieces/salesStyles';
import { arrangeButtons } from './arrangeButtons';
import { testIDPrefix } from './useBuyHardware';

type Props = { section: ContentSection; onOpen(button: ContentCta): void };

/** Shows one device, from a section of the surrounding pod. */
export function ProspectHardwareCard({ section, onOpen }: Props) {
  const styles = useThemedStyles(createStyles);
  const isColumn = useIsFontScaled('regular');
  const [picture, ...reasons] = section.media ?? [];

  return (
    <PodSection sectionKey={section.key}>
      <Card accessible={false} noPadding style={styles.card} testID={`${testIDPrefix}-card`}>
        {picture && (
          <CmsImage mediaAsset={picture} caption={tv.nativeProspect.hardware.accessibilityLabel} />
        )}
        <SectionText component="sub_heading" type="body2" center style={styles.lead} />
        <ReasonsToBuy items={reasons.slice(0, 3)} />
        <View style={[styles.buttons, !isColumn && styles.row]}>
          {arrangeButtons(section, isColumn).map(({ button, ...look }, position) => (
            <SectionButton
              key={button.key}
              {...look}
              ctaKey={button.key}
              onPress={() => onOpen(button)}
              containerStyle={!isColumn && styles.inRow}
              testID={`${testIDPrefix}-card-button-${position}`}
            />
          ))}
        </View>
      </Card>
    </PodSection>
  );
}

function ReasonsToBuy({ items }: { items: readonly ContentMedia[] }) {
  const { icon } = useSalesStyles();
  const styles = useThemedStyles(createStyles);
  const isRow = !useIsFontScaled('extraLarge');

  return (
    <View style={[styles.reasons, isRow && styles.row]}>
      {items.map((item) => (
        <View key={`rtb-${item.uid}`} style={isRow && styles.reason}>
          {isRow && <CmsImage mediaAsset={item} style={icon} />}
          <Text type="body2" center={isRow}>
            {item.caption}
          </Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  card: { marginTop: spacing.s },
  lead: { margin: spacing.m },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  reasons: { gap: spacing.s, marginHorizontal: spacing.m },
  // The three columns have the same width, unless a long word needs more space.
  reason: { flexGrow: 1, flexBasis: 0, minWidth: 'auto', alignItems: 'center', gap: spacing.s },
  buttons: { padding: spacing.s },
  inRow: { flexGrow: 1, marginHorizontal: spacing.xs },
}));
