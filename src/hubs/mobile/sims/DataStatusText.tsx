import { mobile } from 'config/copy/mobile';
import { ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { InfinityIcon } from '../shared/icons';

export type DataStatus = {
  remainingAllowance: string;
  totalAllowance: string;
  isUnlimited: boolean;
  isKnown: boolean;
};

const texts = mobile.simDataDialCarousel.simDataDial;

function getCaption({ totalAllowance, isUnlimited, isKnown }: DataStatus) {
  if (!isKnown) return texts.unavailable;
  return isUnlimited ? texts.unlimited : `${texts.leftOf} ${totalAllowance}`;
}

export function DataStatusText(status: DataStatus) {
  const { remainingAllowance, isUnlimited, isKnown } = status;
  const styles = useThemedStyles(createStyles);
  const isUnderBar = useIsFontScaled();

  return (
    <View style={[styles.column, isUnderBar && styles.underBar]}>
      {isUnlimited && <ThemedIcon Icon={InfinityIcon} size={28} gradient="mobilePrimaryGradient" />}
      {isKnown && !isUnlimited && (
        <Text type="simDataDialTitle" center>
          {remainingAllowance}
        </Text>
      )}
      <Text type="simDataDialCaption" center>
        {getCaption(status)}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { alignItems: 'center' },
  underBar: { marginTop: spacing.s },
}));
