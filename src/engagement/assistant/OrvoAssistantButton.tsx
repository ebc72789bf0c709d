import { useNavigation } from '@react-navigation/native';
import { orvoAssistant } from 'config/copy/chat';
import { Pod } from 'content/pod';
import { ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QuibboAssistantIcon } from './QuibboAssistantIcon';

/**
 * Renders the button that opens the operator's assistant. It floats over the header, because
 * further down it would cover the screen's texts.
 */
export function OrvoAssistantButton() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { top } = useSafeAreaInsets();

  const open = (url: string) =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      url,
      title: orvoAssistant.title,
      enableOrvoAssistant: true,
      testID: 'orvo-assistant-webview',
      isFirstScreen: 'true',
    });

  return (
    <Pod podKey="zuviz3.orvoAssistant.button">
      {({ getCta, getCtaURL }) => (
        <PressableWithAnalytics
          accessibilityRole="button"
          accessibilityLabel={getCta('.cta')?.accessible_title ?? orvoAssistant.title}
          analyticsElement={elements.orvoAssistant}
          onPress={() => open(getCtaURL('.cta'))}
          style={[styles.button, { top }]}
          testID="orvo-assistant-button"
        >
          <ThemedIcon
            Icon={QuibboAssistantIcon}
            size={40}
            state="iconPrimary"
            testID="orvo-assistant-icon"
          />
        </PressableWithAnalytics>
      )}
    </Pod>
  );
}

const createStyles = themed(({ header, spacing }) => ({
  button: {
    position: 'absolute',
    right: spacing.ssm,
    height: header.height,
    justifyContent: 'center',
  },
}));
