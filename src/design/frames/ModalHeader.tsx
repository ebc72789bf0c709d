import { useIsFocused, useNavigation } from '@react-navigation/native';
import { components } from 'config/copy/components';
import { Cross } from 'design/icons';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import type { StyleProp, TextStyle } from 'react-native';
import { BackButton } from './BackButton';
import { HeaderButton } from './HeaderButton';
import { HeaderLogo } from './HeaderLogo';
import { HeaderTitle } from './HeaderTitle';
import { useBrowserBack } from './useBrowserBack';
import { useBrowserTitle } from './useBrowserTitle';
import { useKeepSheetOpen } from './useKeepSheetOpen';
import { useSystemBack } from './useSystemBack';

type Action = () => void;

export type ModalHeaderProps = {
  title?: string;
  titleId?: string;
  titleStyle?: StyleProp<TextStyle>;
  isTitlePII?: boolean;
  /** Shows the logo if there is no title. */
  logo?: boolean;
  /** Hides the back button. The phone's own back button then closes the modal. */
  isFirstScreen?: boolean;
  hideClose?: boolean;
  /** Lets the phone's own ways back close the modal even without the cross. */
  isClosedByBack?: boolean;
  /** Called instead of going back. Receives the function that goes back. */
  onGoBackHandle?: (goBack: Action) => void;
  /**
   * Called instead of closing the modal, also when an iPhone's sheet is swiped down. Receives the
   * function that closes it.
   */
  overrideClose?: (close: Action) => void;
};

const run = (action: Action) => action();

export function ModalHeader({
  title,
  titleId,
  titleStyle,
  isTitlePII,
  logo = false,
  isFirstScreen = false,
  hideClose = false,
  isClosedByBack = !hideClose,
  onGoBackHandle = run,
  overrideClose = run,
}: ModalHeaderProps) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  function close() {
    // Going back in the parent navigator closes the whole modal. If the parent is the tab
    // navigator, only close the modal's own screen.
    const parent = navigation.getParent();
    (parent && parent.getState()?.type !== 'tab' ? parent : navigation).goBack();
  }
  const pressArrow = isFirstScreen ? undefined : () => onGoBackHandle(navigation.goBack);
  const pressClose = () => overrideClose(close);
  const pressCross = hideClose ? undefined : pressClose;
  const leave = isClosedByBack ? pressClose : undefined;
  const pressBack = pressArrow ?? leave;
  useSystemBack(pressBack);
  // On iPhones, a swipe down closes the whole sheet. If the cross does anything else, the swipe does
  // the same.
  const hasOwnClose = !isClosedByBack || overrideClose !== run;
  useKeepSheetOpen(useIsFocused() && hasOwnClose, leave);
  const isOwnAction = (isFirstScreen ? overrideClose : onGoBackHandle) !== run;
  useBrowserBack(isOwnAction ? pressBack : undefined);
  useBrowserTitle(isTitlePII ? undefined : title);

  return (
    <StylableSection name={sections.modalHeader} style={styles.header} testID="modal-header">
      {pressArrow && <BackButton onPress={pressArrow} />}
      {title ? (
        <HeaderTitle
          accessibilityRole="header"
          aria-level={1}
          center
          id={titleId}
          isPII={isTitlePII}
          numberOfLines={2}
          style={[styles.title, titleStyle]}
          testID="modal-header-text"
        >
          {title}
        </HeaderTitle>
      ) : (
        logo && <HeaderLogo />
      )}
      {pressCross && (
        <HeaderButton
          side="right"
          Icon={Cross}
          iconTestID="close-modal-icon"
          accessibilityLabel={components.modalHeader.closeButton.accessibilityLabel}
          analyticsElement={elements.close}
          onAccessibilityEscape={pressCross}
          onPress={pressCross}
          testID="close-modal-button"
        />
      )}
    </StylableSection>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: spacing['5xl'],
    padding: spacing.m,
    backgroundColor: colors.mainBackground,
  },
  title: { marginHorizontal: spacing.m + 24 },
}));
