import { Price } from 'design/price';
import { useTheme } from 'design/theme';
import { View } from 'react-native';

const offer = { strikethroughPrice: '£25', price: '£20', suffix: 'a month for 18 months' };
const entry = { prefix: 'From', price: '£20', suffix: 'a month' };

const layouts = [
  { inlinePrefix: true, inlineSuffix: true },
  { inlinePrefix: true },
  { inlineSuffix: true },
  {},
];

function Prices({ texts }: { texts: typeof offer | typeof entry }) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.m }}>
      {layouts.map((layout) => (
        <Price key={JSON.stringify(layout)} {...texts} {...layout} accessible />
      ))}
    </View>
  );
}

export const Entry = () => <Prices texts={entry} />;

export const Offer = () => <Prices texts={offer} />;

export const Disclaimer = () => (
  <Price
    {...offer}
    inlinePrefix
    inlineSuffix
    accessible
    disclaimer="Prices may change during your contract."
  />
);
