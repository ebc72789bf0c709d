import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { components } from 'config/copy/components';
import { useAirshipContext } from 'core/push/useAirshipContext';
import { Account } from 'design/icons';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { useCallback } from 'react';
import { View } from 'react-native';
import { BackButton } from './BackButton';
import { HeaderButton } from './HeaderButton';
import { HeaderLogo } from './HeaderLogo';
import { HeaderTitle } from './HeaderTitle';
import { useBrowserTitle } from './useBrowserTitle';

export type ScreenHeaderProps = {
  /** If missing, the header shows the logo. */
  title?: string;
  isTitlePII?: boolean;
  /** Shows a back button instead of the account button. */
  goBack?: boolean;
  /** Called instead of going back. */
  onGoBack?: () => void;
  hideIcon?: boolean;
};

export function ScreenHeader({
  title,
  isTitlePII,
  goBack = false,
  onGoBack,
  hideIcon = false,
}: ScreenHeaderProps) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  const { validateHasUnreadMessage } = useAirshipContext();
  useBrowserTitle(isTitlePII ? undefined : title);

  useFocusEffect(
    useCallback(() => {
      validateHasUnreadMessage().catch(noop);
    }, [validateHasUnreadMessage]),
  );

  const leftButton = goBack ? (
    <BackButton onPress={onGoBack ?? navigation.goBack} />
  ) : (
    <HeaderButton
      side="left"
      Icon={Account}
      iconTestID="account-management-icon"
      accessibilityLabel={components.screenHeader.accountIcon.accessibilityLabel}
      accessibilityRole="link"
      analyticsElement={elements.accountManagement}
      onPress={() => navigation.navigate(ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR)}
      testID="account-management-button"
    />
  );

  return (
    <StylableSection name={sections.screenHeader} style={styles.header} testID="screen-header">
      {!hideIcon && leftButton}
      {title ? (
        <View
          accessible
          accessibilityLabel={title}
          accessibilityRole="header"
          aria-level={1}
          style={styles.heading}
        >
          <HeaderTitle
            isPII={isTitlePII}
            numberOfLines={1}
            style={styles.title}
            testID="screen-header-text"
          >
            {title}
          </HeaderTitle>
        </View>
      ) : (
        <HeaderLogo />
      )}
    </StylableSection>
  );
}

const createStyles = themed(({ colors, header, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: header.height,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.mainBackground,
  },
  heading: { flexShrink: 1 },
  title: { marginHorizontal: spacing.l },
}));
