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
};

const texts = mobile.simDataDialCarousel.simDataDial;

export function DataStatusText({ remainingAllowance, totalAllowance, isUnlimited }: DataStatus) {
  const styles = useThemedStyles(createStyles);
  const isUnderBar = useIsFontScaled();

  return (
    <View style={[styles.column, isUnderBar && styles.underBar]}>
      {isUnlimited ? (
        <ThemedIcon Icon={InfinityIcon} size={28} gradient="mobilePrimaryGradient" />
      ) : (
        <Text type="simDataDialTitle" center>
          {remainingAllowance}
        </Text>
      )}
      <Text type="simDataDialCaption" center>
        {isUnlimited ? texts.unlimited : `${texts.leftOf} ${totalAllowance}`}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { alignItems: 'center' },
  underBar: { marginTop: spacing.s },
}));
