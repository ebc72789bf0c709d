import { components } from 'config/copy/components';
import { ChevronLeft } from 'design/icons';
import { elements } from 'helpers/analyticsKeys';
import { HeaderButton } from './HeaderButton';

export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <HeaderButton
    side="left"
    Icon={ChevronLeft}
    iconTestID="back-arrow-icon"
    accessibilityLabel={components.screenHeader.backButton.accessibilityLabel}
    analyticsElement={elements.back}
    onAccessibilityEscape={onPress}
    onPress={onPress}
    testID="back-arrow-button"
  />
);
