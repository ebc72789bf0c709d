import { Text } from 'design/text';
import type { StyleProp, TextStyle } from 'react-native';
import { ServiceAlertTile } from './ServiceAlertTile';

type Props = { greetingMessage?: string; style?: StyleProp<TextStyle> };

export const PreHeroContent = ({ greetingMessage, style }: Props) => (
  <>
    <ServiceAlertTile />
    {greetingMessage ? (
      <Text type="heading1" style={style} isPII testID="greeting-message">
        {greetingMessage}
      </Text>
    ) : null}
  </>
);
