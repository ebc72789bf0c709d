import type { Customer } from 'core/customer';
import { useAppSelector } from 'core/store';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { CAN_ACCESS_KOVA_OVERRIDE, hasPermission } from 'helpers/permissions';
import { View } from 'react-native';
import { AccountText } from './AccountText';
import { listAccountNumbers } from './accountNumbers';

/** Shows who is signed in, and the account numbers that they need when they call the operator. */
export function ProfileSummary({ customer }: { customer: Customer }) {
  const styles = useThemedStyles(createStyles);
  const hidesNumbers = useAppSelector(({ user }) =>
    hasPermission(user.additionalPermissions, CAN_ACCESS_KOVA_OVERRIDE),
  );
  const { fullName, contactDetails } = customer;

  return (
    <View style={styles.summary}>
      <View style={styles.person}>
        {!!fullName && (
          <GradientText
            text={fullName}
            textType="display2"
            gradientStyle="orvoPrimaryGradient"
            textAlign="center"
            isPII
            testID="my-account-full-name-text"
          />
        )}
        {!!contactDetails.email && (
          <Text type="body1" center isPII testID="my-account-contact-email-address">
            {contactDetails.email}
          </Text>
        )}
      </View>
      {!hidesNumbers &&
        listAccountNumbers(customer).map((line) => <AccountText key={line.testID} {...line} />)}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  summary: { gap: spacing.sm, padding: spacing.l },
  person: { gap: spacing.xs, marginBottom: spacing.xs },
}));
