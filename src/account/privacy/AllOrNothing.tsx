import { privacy } from 'config/copy/privacy';
import { Button } from 'design/buttons/Button';
import { themed, useThemedStyles } from 'design/theme';
import { consent } from 'platform/consent';
import { View } from 'react-native';

/** Renders two buttons with the same look, so that refusing is as easy as accepting. */
export function AllOrNothing() {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      {(['rejectAll', 'acceptAll'] as const).map((action) => (
        <Button
          key={action}
          type="secondary"
          text={privacy[action]}
          onPress={() => consent.screens.answer(action)}
          containerStyle={styles.button}
          buttonStyle={styles.body}
        />
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  button: { flexGrow: 1, marginHorizontal: 0 },
  body: { marginVertical: 0 },
}));
