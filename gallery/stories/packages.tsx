import { Help, Info } from 'design/icons';
import { PackagePlayback } from 'design/packages';
import { useTheme } from 'design/theme';
import { noop } from 'helpers/values';

export function Holdings() {
  const { positive, negative } = useTheme().colors;
  return (
    <PackagePlayback
      packages={[
        {
          heading: 'Orvo Sports',
          subtitle: 'Part of your package',
          subtitleStyles: { color: positive },
          icon: Info,
          showCrossSellTag: true,
          onPress: noop,
        },
        {
          heading: 'Orvo Kids',
          subtitle: 'Ends on 07/01/2027',
          subtitleStyles: { color: negative },
          icon: Help,
          onPress: noop,
        },
        { heading: 'A row that leads nowhere', subtitle: 'And has no picture' },
      ]}
      sectionShowLink
      onSectionPress={noop}
      analyticsHeaderSection="product-management"
      analyticsProductSection="your-products"
    />
  );
}
