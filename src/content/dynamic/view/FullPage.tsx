import { SafeArea } from 'design/frames/SafeArea';
import { ScreenHeader, type ScreenHeaderProps } from 'design/frames/ScreenHeader';
import { getScreenHeight, themed, useThemedStyles } from 'design/theme';
import { type PropsWithChildren, useState } from 'react';
import type { Edge } from 'react-native-safe-area-context';

const upperEdges: Edge[] = ['top', 'left', 'right'];

type Props = PropsWithChildren<ScreenHeaderProps & { testID: string }>;

/**
 * Renders a screen with a header. Adds the bottom safe area only if the screen reaches the bottom
 * of the display. Above a tab bar, the screen ends earlier.
 */
export function FullPage({ testID, children, ...header }: Props) {
  const styles = useThemedStyles(createStyles);
  const [fillsScreen, setFillsScreen] = useState(true);

  return (
    <SafeArea
      edges={fillsScreen ? [...upperEdges, 'bottom'] : upperEdges}
      onLayout={({ nativeEvent }) => setFillsScreen(nativeEvent.layout.height >= getScreenHeight())}
      style={styles.screen}
      testID={testID}
    >
      <ScreenHeader {...header} />
      {children}
    </SafeArea>
  );
}

const createStyles = themed(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
}));
