import { errors } from 'config/copy/errors';
import { KovaRemoteConfig } from 'config/remote';
import { useOAuth2 } from 'core/session/useOAuth2';
import { Button } from 'design/buttons';
import { Alert, type IconDrawing, type IconState } from 'design/icons';
import {
  SpinnerOverlayButton,
  type SpinnerOverlayButtonProps,
} from 'design/spinners/SpinnerOverlayButton';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { isDefined } from 'helpers/values';
import {
  type AccessibilityRole,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type IconLongPress, StatusIcon } from './StatusIcon';

export type StatusLayoutProps = {
  title?: string;
  titleType?: TextVariant;
  titleRole?: AccessibilityRole;
  bodyText?: string;
  bodyTextType?: TextVariant;
  buttonText?: string | null;
  /** If missing, there is no primary button. */
  onPress?: () => void;
  buttonProps?: Partial<SpinnerOverlayButtonProps>;
  hideLogout?: boolean;
  icon?: IconDrawing;
  iconState?: IconState;
  iconSize?: number;
  iconLongPress?: IconLongPress;
  containerStyle?: StyleProp<ViewStyle>;
  /** Prefix for the test ids of all parts. */
  testID?: string;
};

/** Fills the screen with a message and the buttons that the customer can press next. */
export function StatusLayout({
  title,
  titleType = 'body1',
  titleRole,
  bodyText,
  bodyTextType = 'body2',
  buttonText,
  onPress,
  buttonProps,
  hideLogout = false,
  icon = Alert,
  iconState = 'error',
  iconSize = 112,
  iconLongPress,
  containerStyle,
  testID = 'status',
}: StatusLayoutProps) {
  const styles = useThemedStyles(createStyles);
  const { logout } = useOAuth2();

  return (
    <View style={styles.screen} testID={`${testID}-layout`}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={[styles.message, containerStyle]}>
          <StatusIcon icon={icon} state={iconState} size={iconSize} longPress={iconLongPress} />
          <Text type={titleType} accessibilityRole={titleRole} center style={styles.title}>
            {title}
          </Text>
          {!!bodyText && (
            <Text type={bodyTextType} center>
              {bodyText}
            </Text>
          )}
        </View>
        {/* Inside the scroll view, so that small screens show more of the buttons. */}
        <SafeAreaView edges={['bottom']}>
          {onPress && isDefined(buttonText) && (
            <SpinnerOverlayButton
              text={buttonText}
              activeText={buttonText}
              isActive={false}
              onPress={onPress}
              analyticsElement={formatStringForAdobeAnalytics(buttonText)}
              containerStyle={styles.button}
              testID={`${testID}-button`}
              {...buttonProps}
            />
          )}
          {KovaRemoteConfig.FEATURE_FLAG_ERROR_SCREEN_LOGOUT && !hideLogout && (
            <Button
              type="secondary"
              text={errors.logoutButton}
              onPress={logout}
              analyticsElement={`${testID}-logout`}
              containerStyle={styles.button}
              testID={`${testID}-logout-button`}
            />
          )}
        </SafeAreaView>
      </ScrollView>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  screen: { flex: 1, paddingHorizontal: spacing.l },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingVertical: spacing.l },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.m,
  },
  title: { marginVertical: spacing.l },
  button: { marginBottom: spacing.s },
}));
