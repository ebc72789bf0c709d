import { PodSection } from 'content/pod';
import { useAppDispatch } from 'core/store';
import { toggleLabsPreference } from 'core/store/labsPreferencesSlice';
import { Toggle } from 'design/choices/Toggle';
import { Text } from 'design/text';
import { spacingScale } from 'design/theme';
import { UtilityTile } from 'design/tiles';

export function LabsFeatureTile({ feature, isOn }: { feature: string; isOn: boolean }) {
  const dispatch = useAppDispatch();
  const toggleName = `zuviz3.labs.toggle-${feature}`;

  return (
    <PodSection sectionKey={feature}>
      {({ getText }) => (
        <UtilityTile
          title={getText().heading}
          // If the tile were a single element for screen readers, they could not reach the toggle.
          accessible={false}
          textContainerStyles={{ paddingRight: spacingScale.s }}
          hideIconOnLargeText={false}
          iconComponent={
            <Toggle
              label={getText().heading}
              value={isOn}
              onValueChange={() => dispatch(toggleLabsPreference(feature))}
              analyticsElement={toggleName}
              testID={toggleName}
            />
          }
          testID={`labs-section-${feature}`}
        >
          <Text type="body3">{getText().sub_heading}</Text>
        </UtilityTile>
      )}
    </PodSection>
  );
}
