import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { Pressable } from 'design/press';
import { pressInBrowser } from 'design/press/pressInBrowser';
import { themed, useThemedStyles } from 'design/theme';
import type { HubScreen } from './HubScreen';
import { NavItem } from './NavItem';

type Props = BottomTabBarButtonProps & { title: HubScreen; hasBadge: boolean };

/**
 * Renders a tab's button with our own icon and label. The other props come from the navigator, except
 * for its long press, which has no action but would make slow presses do nothing.
 */
export function TabBarButton({ title, hasBadge, ...described }: Props) {
  const styles = useThemedStyles(createStyles);
  const {
    ref: _ref,
    href: _href,
    style: _style,
    children: _children,
    onLongPress: _onLongPress,
    ...button
  } = described;

  return (
    <Pressable {...button} {...pressInBrowser('tab')} style={styles.button}>
      <NavItem
        text={title}
        focused={button['aria-selected'] === true}
        hasBadge={hasBadge}
        testID={button.testID}
      />
    </Pressable>
  );
}

const createStyles = themed(() => ({ button: { flex: 1 } }));
