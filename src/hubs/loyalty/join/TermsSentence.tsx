import { useNavigation } from '@react-navigation/native';
import { joinVIP } from 'config/copy/vip';
import { isScreenReaderOn } from 'design/focus/isScreenReaderOn';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export function TermsSentence() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const openTerms = () => navigate(ScreenNames.VIP_TERMS_AND_CONDITIONS);

  // Screen readers on phones cannot focus a link inside a sentence, so the whole sentence becomes a
  // link while a screen reader is on.
  const [isReadAloud, setIsReadAloud] = useState(false);
  useEffect(() => {
    isScreenReaderOn().then(setIsReadAloud, noop);
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReadAloud);
    return () => changes.remove();
  }, []);

  return (
    <Text
      type="body2"
      center
      onPress={isReadAloud ? openTerms : undefined}
      analyticsElement={elements.termsAndConditions}
      testID="vip-terms-and-conditions-text"
    >
      {joinVIP.termsAndConditions}
      <Text
        type="body2"
        bold
        onPress={openTerms}
        analyticsElement={elements.termsAndConditions}
        style={styles.link}
        testID="vip-terms-and-conditions-link"
      >
        {joinVIP.termsAndConditionsLink}
      </Text>
    </Text>
  );
}

const createStyles = themed(({ colors }) => ({ link: { color: colors.activeTab } }));
