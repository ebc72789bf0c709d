import { Text, type TextProps } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { View } from 'react-native';

type Props = {
  text: string;
  textProps?: TextProps;
  /** The angle of the line in degrees. Defaults to the text's diagonal. */
  angle?: number;
  testID?: string;
};

export function StrikethroughText({ text, textProps, angle, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const rotate = `${angle ?? -(180 / Math.PI) * Math.atan2(height, width)}deg`;

  return (
    <View style={styles.box} testID={testID}>
      <View style={[styles.line, { width, transform: [{ rotate }] }]} testID="strikethrough" />
      <Text {...textProps} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {`${text} `}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  box: { flexDirection: 'row' },
  line: {
    position: 'absolute',
    left: 0,
    top: '50%',
    height: 1,
    backgroundColor: colors.grey70,
  },
}));
