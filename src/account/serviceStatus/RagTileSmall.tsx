import { homeTileGrid } from 'config/copy/home';
import { environmentUrl } from 'config/urls';
import { Pod } from 'content/pod';
import { useServiceCheck } from 'core/serviceCheck/useServiceCheck';
import { CachedImage } from 'design/images';
import { SmallTile } from 'design/tiles';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RAG_STATUS_ICON_COLORS } from './statusColors';
import { useOpenServiceChecker } from './useOpenServiceChecker';

type Tile = { testID: string; analyticsElement: string; viewStyle?: StyleProp<ViewStyle> };

/** Shows the status of the customer's services in a small tile. */
export function RagTileSmall({ podKey, ...tile }: Tile & { podKey: string }) {
  const open = useOpenServiceChecker('service-modal');
  const { status } = useServiceCheck();
  const iconColor = RAG_STATUS_ICON_COLORS[status];

  return (
    <Pod podKey={podKey}>
      {({ getCtaMedia, getCtaURL, getSection }) => (
        <RagTileSmallBase
          {...tile}
          text={getSection(`.${status}`)?.body_text ?? homeTileGrid.serviceChecker}
          iconUrl={getCtaMedia('.cta')?.asset?.url ?? ''}
          iconColor={iconColor}
          showStatusIcon={Boolean(iconColor)}
          onPress={() => open(environmentUrl(getCtaURL('.cta')))}
        />
      )}
    </Pod>
  );
}

type BaseProps = Tile & {
  text: string;
  iconUrl: string;
  iconColor?: string;
  showStatusIcon: boolean;
  onPress: () => void;
};

const RagTileSmallBase = ({ iconUrl, iconColor, showStatusIcon, ...tile }: BaseProps) => (
  <SmallTile
    {...tile}
    gradientStyle="productPrimaryGradient"
    icon={
      <View>
        {iconUrl ? (
          <CachedImage source={{ uri: iconUrl }} style={styles.icon} testID="status-icon" />
        ) : null}
        {showStatusIcon && (
          <View style={[styles.dot, { backgroundColor: iconColor }]} testID="status-icon-dot" />
        )}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  icon: { width: 48, height: 48 },
  dot: { position: 'absolute', top: 0, left: '65%', width: 24, height: 24, borderRadius: 12 },
});
