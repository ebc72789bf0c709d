import { useNavigation } from '@react-navigation/native';
import { ModalWithHeader } from 'design/frames';
import { NavigationListItem } from 'design/lists/NavigationListItem';
import { Divider } from 'design/tiles';
import { ScreenNames } from 'helpers/screens';

const menu = [
  { title: 'Experiments', screen: ScreenNames.DEBUG_EXPERIMENTS_LIST },
  { title: 'Consent Settings', screen: ScreenNames.DEBUG_EXPERIMENTS_CONSENT_SETTINGS },
  { title: 'Remote Configuration', screen: ScreenNames.DEBUG_EXPERIMENTS_REMOTE_CONFIGURATION },
];

export function DebugExperiments() {
  const { navigate } = useNavigation();
  return (
    <ModalWithHeader title="Experimentation">
      <Divider />
      {menu.map(({ title, screen }) => (
        <NavigationListItem
          key={screen}
          title={title}
          onPress={() => navigate(screen)}
          analyticsElement={`experiment-debug-menu-${title}`}
          testID={`experiment-menu-${title}`}
        />
      ))}
    </ModalWithHeader>
  );
}
