import { useNavigation } from '@react-navigation/native';
import type { ContentCta, ContentPod } from 'core/content';
import type { Customer } from 'core/customer';
import { listUserProducts } from 'core/customer/useGetUserProducts';
import { areZtr40FeaturesEnabled } from 'core/homeWifi/areZtr40FeaturesEnabled';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { CachedImage } from 'design/images';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ProductSettingsTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { getFormatSettingsData } from './getFormatSettingsData';
import { getTileDestination } from './getTileDestination';
import { isTalkBastelActive, isTileShown, type TileFacts } from './tileRules';

type Props = {
  customer: Customer;
  pods: ContentPod[];
  previousRoute?: string;
};

/** Renders the settings that apply to this customer, with a section for each product. */
export function SettingsSections({ customer, pods, previousRoute }: Props) {
  const styles = useThemedStyles(createStyles);
  const { isCorvaneCustomer, isHubReady } = useCorvane();
  const { isUKCustomer } = useAppSelector(selectUser);
  const { portfolio } = customer;

  const facts: TileFacts = {
    hasWorkingHub: isCorvaneCustomer && isHubReady,
    areZtr40FeaturesEnabled: Boolean(areZtr40FeaturesEnabled(portfolio.products)),
    isTalkBastelActive: isTalkBastelActive(customer),
    isUKCustomer,
  };

  return getFormatSettingsData(listUserProducts(portfolio), pods, previousRoute).map(
    ({ key, title, cta }) => (
      <StylableSection key={key} name={sections.productSettingsTile} showGutter marginTopSize="m">
        <Text
          type="body2"
          bold
          accessibilityRole="header"
          aria-level={2}
          style={styles.title}
          testID="section-title"
        >
          {title}
        </Text>
        {cta
          .filter((tile) => isTileShown(tile.key, facts))
          .map((tile) => (
            <SettingsTile key={`${tile.key} ${tile.text}`} cta={tile} />
          ))}
      </StylableSection>
    ),
  );
}

function SettingsTile({ cta: { text = '', url, media } }: { cta: ContentCta }) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const icon = media?.[0]?.asset?.url;

  return (
    <ProductSettingsTile
      title={text}
      image={icon ? <CachedImage source={{ uri: icon }} style={styles.icon} /> : undefined}
      paddingVertical="m"
      marginVertical="s"
      onPress={() => url && navigate(...getTileDestination(url))}
      testID={`${text.replaceAll(' ', '-').toLowerCase()}-tile`}
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  title: { marginBottom: spacing.xs },
  icon: { width: 36, height: 36 },
}));
