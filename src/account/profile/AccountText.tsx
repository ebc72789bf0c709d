import { Text } from 'design/text';

type Props = { accountDetailsText: string; accountNumber: string; testID: string };

/**
 * Shows an account's number on a line of its own, because most labels leave no room for it on a
 * phone. Screen readers read it digit by digit.
 */
export const AccountText = ({ accountDetailsText, accountNumber, testID }: Props) => (
  <Text
    type="body1"
    center
    isPII
    selectable
    accessibilityLabel={`${accountDetailsText} ${[...accountNumber].join(' ')}`}
    testID={testID}
  >
    {`${accountDetailsText} \n`}
    <Text bold>{accountNumber}</Text>
  </Text>
);
