import { useNavigation } from '@react-navigation/native';
import { Pod } from 'content/pod';
import type { ContentPod } from 'core/content';
import { Card } from 'design/cards';
import { CachedImage } from 'design/images';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { capitalizeString } from 'helpers/text';
import { View } from 'react-native';
import { getTierGradient } from '../shared/tierGradient';
import { getTierName, type VipInfo, vipContentSelector } from './vipContentSelector';

/** Greets a member in the colours of their tier, with text from the surrounding page. */
export const VipTile = ({ vipInfo }: { vipInfo: VipInfo }) => (
  <Pod podKey="zuviz3.vipTile">
    {({ getCurrentPod }) => {
      const copy = getCurrentPod();
      return copy ? <VIPTile copy={copy} vipInfo={vipInfo} /> : <View />;
    }}
  </Pod>
);

export function VIPTile({ copy, vipInfo }: { copy: ContentPod; vipInfo: VipInfo }) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const content = vipContentSelector({ vipInfo, copy });
  if (!content) return null;
  const tier = capitalizeString(getTierName(vipInfo));

  return (
    <StylableSection name={sections.vipTile} isAnimated showGutter marginTopSize="l">
      <Card
        accessibilityRole="button"
        gradientStyle={getTierGradient(tier)}
        analyticsElement={`${elements.vipTile}-${tier}`}
        onPress={() => navigate(ScreenNames.VIP_SCREENS_NAVIGATOR)}
        noPadding
        testID="vip-tile"
      >
        <View style={styles.row}>
          <View style={styles.iconBox}>
            <CachedImage source={{ uri: content.icon }} resizeMode="contain" style={styles.icon} />
          </View>
          <View style={styles.words}>
            <Text type="body2" bold isPII>
              {content.heading}
            </Text>
            <Text type="body2" bold>
              {content.subHeading}
            </Text>
            <Text type="body2" bold>
              {content.body}
            </Text>
            <Text type="link" style={styles.link}>
              {content.ctaText}
            </Text>
          </View>
        </View>
      </Card>
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, padding: spacing.m },
  iconBox: { flexGrow: 1, flexBasis: 40, aspectRatio: 1.05 },
  icon: { height: '100%' },
  words: { flex: 7 },
  link: { marginTop: spacing.s },
}));
