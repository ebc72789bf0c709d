import { useNavigation } from '@react-navigation/native';
import { home } from 'config/copy/home';
import { Learning, ThemedIcon } from 'design/icons';
import { StylableSection } from 'design/press';
import { UtilityTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';

export function LabsFeaturesEntry() {
  const { navigate } = useNavigation();
  return (
    <StylableSection
      name={sections.labsFeatures}
      showGutter
      marginTopSize="l"
      testID="orvo-labs-tile"
    >
      <UtilityTile
        title={home.tiles.labs}
        iconComponent={<ThemedIcon Icon={Learning} size={24} />}
        onPress={() => navigate(ScreenNames.LABS_FEATURES)}
        testID="labs-feature-entry-tile"
      />
    </StylableSection>
  );
}
