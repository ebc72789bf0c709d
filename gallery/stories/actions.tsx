import { ActionTile } from 'content/actionCard/ActionTile';
import { useAppSelector } from 'core/store';
import { DismissableNamespace, uiSelector } from 'core/store/uiSlice';
import { Card } from 'design/cards';
import { Dismissable, DismissButton, DismissibleCarousel } from 'design/dismissal';
import { Markdown, NumberedList, NumberedListMarkdownRules } from 'design/markdown';
import { Text } from 'design/text';
import { fillArray } from 'helpers/values';
import { View } from 'react-native';

export const ActionCards = () => (
  <View>
    <ActionTile
      icon="linearAlert"
      subheading="Your bill"
      heading="You’ve missed a payment"
      description="Your last Direct Debit didn’t go through. Pay now to keep watching."
      isCritical
    />
    <ActionTile
      icon="linearSim"
      subheading="Orvo Mobile"
      heading="Your SIM has arrived"
      description="Pop it in your phone and we’ll do the rest."
    />
    <ActionTile
      icon="linearVip"
      subheading="A welcome gift from Orvo VIP"
      description="A film of your choice, on us."
      isLastAction
    />
  </View>
);

const namespace = DismissableNamespace.CUSTOMER_GUIDANCE_CAROUSEL;
const tips = ['Move your hub', 'Link your apps', 'Meet your remote', 'Roll your data'].map(
  (id) => ({ id }),
);
const tile = { width: 240, marginRight: 16, marginVertical: 4 };

export function TilesThatCanBeDismissed() {
  const { isDismissed } = useAppSelector(uiSelector);
  return (
    <DismissibleCarousel
      items={tips.filter(({ id }) => !isDismissed(namespace, id))}
      tileWidth={256}
      renderItem={({ item: { id } }) => (
        <Dismissable id={id} namespace={namespace}>
          <View style={tile}>
            <Card colorStyle="primaryBlue">
              <Text type="body2">{id}</Text>
            </Card>
            <DismissButton analyticsElement={id} />
          </View>
        </Dismissable>
      )}
    />
  );
}

const steps =
  '3. Open **Settings** on your phone\n4. Choose Add eSIM, and hold the camera over the code';

export const StepsInMarkdown = () => <Markdown rules={NumberedListMarkdownRules}>{steps}</Markdown>;

export const TenSteps = () => (
  <NumberedList items={fillArray(10, (_, index) => <Text type="body2">Step {index + 1}</Text>)} />
);
