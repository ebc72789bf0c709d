import { setAccessibilityFocus } from 'design/focus';
import { ChevronDown, ChevronUp } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { isNotEmpty } from 'helpers/values';
import { useRef, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { Card, type CardProps } from './Card';
import { IconTitleSection, type IconTitleSectionProps } from './IconTitleSection';

type Props = Pick<
  CardProps,
  | 'children'
  | 'gradientStyle'
  | 'style'
  | 'innerStyle'
  | 'shadow'
  | 'noPadding'
  | 'accessibilityLabel'
  | 'analyticsElement'
  | 'testID'
> &
  Pick<
    IconTitleSectionProps,
    'title' | 'titleType' | 'icon' | 'chevronState' | 'maxFontSizeMultiplier'
  > & {
    /** The initial state. */
    state?: 'collapsed' | 'expanded';
    onChanged?: (isExpanded: boolean) => void;
  };

const fade = LayoutAnimation.create(100, 'linear', 'opacity');

/** Renders a card whose first row shows and hides the content below it. */
export function ExpandingCard({
  title,
  titleType,
  icon,
  chevronState,
  maxFontSizeMultiplier = 2,
  children,
  state = 'collapsed',
  onChanged,
  accessibilityLabel,
  analyticsElement,
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  const header = useRef<View>(null);
  const [isExpanded, setIsExpanded] = useState(state === 'expanded');

  const toggle = () => {
    setIsExpanded(!isExpanded);
    onChanged?.(!isExpanded);
    if (isExpanded) setAccessibilityFocus(header);
    LayoutAnimation.configureNext(fade);
  };
  const press = {
    onPress: toggle,
    onLongPress: toggle,
    analyticsElement: [analyticsElement, isExpanded ? elements.expanded : elements.collapsed]
      .filter(isNotEmpty)
      .join('-'),
  };

  return (
    // A touch anywhere on the card toggles it. For keyboards and screen readers, only the first row
    // is a button.
    <Card {...card} {...press} accessible={false} role="presentation" tabIndex={-1}>
      <PressableWithAnalytics
        {...press}
        ref={header}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ expanded: isExpanded }}
        style={styles.header}
        testID="ExpandingCard-accessible-view"
      >
        <IconTitleSection
          title={title}
          titleType={titleType}
          icon={icon}
          disclosureIcon={isExpanded ? ChevronUp : ChevronDown}
          chevronState={chevronState}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        />
      </PressableWithAnalytics>
      {isExpanded && <View style={styles.body}>{children}</View>}
    </Card>
  );
}

const createStyles = themed(({ accessibility, spacing }) => ({
  header: {
    justifyContent: 'center',
    minHeight: accessibility.touchableArea.minHeight,
    paddingVertical: spacing.sm,
  },
  body: { marginTop: spacing.xs },
}));
