import lock from 'assets/icons/lock.svg';
import shield from 'assets/icons/shield.svg';
import { PageVariantLiteContext } from 'content/page/PageVariantLite';
import type { ContentPod } from 'core/content';
import { DescriptionList } from 'design/descriptionList/DescriptionList';
import { createIcon, Help } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { useContext } from 'react';
import { View } from 'react-native';
import { SMART_HOME_PROSPECT_DESCRIPTION_LIST_POD_KEY } from '../shared/contentKeys';

/** The icons, by the names that editors can choose from. */
const icons = new Map([
  ['lockShutLinear', createIcon(lock)],
  ['shieldLinear', createIcon(shield)],
  ['questionCircleLinear', Help],
]);

/** Shows the reasons to buy. Its pod is optional, so a missing one is not reported. */
export function DescriptionListController() {
  const styles = useThemedStyles(createStyles);
  const { getPodByKey } = useContext(PageVariantLiteContext).helpers;
  const pod = getPodByKey(SMART_HOME_PROSPECT_DESCRIPTION_LIST_POD_KEY);
  return (
    <View style={styles.block}>
      <DescriptionList {...transformDescriptionList(pod)} />
    </View>
  );
}

const transformDescriptionList = (pod?: ContentPod) => ({
  heading: pod?.heading,
  descriptions: (pod?.section ?? []).map(({ _metadata, heading, sub_heading, icon }) => ({
    uid: _metadata?.uid,
    heading,
    subHeading: sub_heading,
    icon: icons.get(icon?.name ?? ''),
    iconSize: 28,
    isScalable: true,
  })),
});

const createStyles = themed(({ colors, spacing }) => ({
  block: { paddingHorizontal: spacing.l, paddingBottom: spacing.xl, backgroundColor: colors.white },
}));
