import { CmsScreenWithHeader } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { useAppSelector } from 'core/store';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { isLabsFeature, useLabsFeatures } from 'telemetry/labs/useLabsFeatures';
import { LabsFeatureTile } from './LabsFeatureTile';
import { LabsHeading } from './LabsHeading';
import { TrackingId } from './TrackingId';

/** Lists the trial features that are available to the customer, each with a toggle. */
export function LabsFeaturesScreen() {
  const styles = useThemedStyles(createStyles);
  const features = useLabsFeatures();
  const trackingId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);

  return (
    <CmsScreenWithHeader cmsKey={ScreenNames.LABS_FEATURES} showTitle={false} fullPage goBack>
      <Pod podKey=".pod" style={styles.features}>
        {({ getSections }) => (
          <>
            <LabsHeading testID="title-lumira-gradient" />
            <PodText component="body" type="body2" center style={styles.introduction} />
            {getSections().map(({ key }) => {
              const isOn = isLabsFeature(key) ? features[key] : undefined;
              return isOn !== undefined && <LabsFeatureTile key={key} feature={key} isOn={isOn} />;
            })}
          </>
        )}
      </Pod>
      {!!trackingId && <TrackingId trackingId={trackingId} />}
    </CmsScreenWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  features: { gap: spacing.m, padding: spacing.l },
  introduction: { marginBottom: spacing.s },
}));
