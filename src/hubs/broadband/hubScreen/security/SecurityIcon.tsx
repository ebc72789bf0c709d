import { SolidAlert, ThemedIcon, TickInDisc } from 'design/icons';
import { theme, themed, useThemedStyles } from 'design/theme';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { HubActivitySpinner } from '../../network/status/HubActivitySpinner';
import { GradientWifiProtected } from '../icons';
import type { SecurityState } from './getSecurityState';

type Look = { isOn: boolean; badge?: { sign: ReactElement; shape: 'circular' | 'pointed' } };

const changing: Look = {
  isOn: false,
  badge: { sign: <HubActivitySpinner size={18} />, shape: 'circular' },
};
const threatened: Look = {
  isOn: true,
  badge: { sign: <ThemedIcon Icon={SolidAlert} size={18} state="attention" />, shape: 'pointed' },
};

const looks: Record<SecurityState, Look> = {
  unactivated: { isOn: false },
  activating: changing,
  activated: {
    isOn: true,
    badge: { sign: <TickInDisc size={18} color={theme.colors.success} />, shape: 'circular' },
  },
  activeThreat: threatened,
  activeThreats: threatened,
  deactivating: changing,
};

export function SecurityIcon({ state }: { state: SecurityState }) {
  const styles = useThemedStyles(createStyles);
  const { isOn, badge } = looks[state];

  return (
    <View>
      {isOn ? (
        <GradientWifiProtected size={32} gradient="bbPrimaryGradient" />
      ) : (
        <ThemedIcon Icon={GradientWifiProtected} size={32} state="disabled" />
      )}
      {badge && <View style={[styles.badge, styles[badge.shape]]}>{badge.sign}</View>}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  badge: {
    position: 'absolute',
    top: -10,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: spacing.sl,
    height: spacing.sl,
    backgroundColor: colors.white,
  },
  circular: { borderRadius: 12 },
  pointed: { borderRadius: 4, borderTopLeftRadius: 100, borderBottomEndRadius: 1 },
}));
