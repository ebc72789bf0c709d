import { useNavigation } from '@react-navigation/native';
import { NavigationListItem, type NavigationListItemProps } from 'design/lists/NavigationListItem';
import { type ScreenName, toDestination } from 'design/navigation';

export type NavTileProps = NavigationListItemProps & {
  screenName?: ScreenName;
  /** Selects one of the account's web pages. */
  contentKey?: string;
};

/** Renders a row of the menu. Opens the row's screen unless `onPress` is set. */
export function AccountManagementNavTile({ screenName, contentKey = '', ...row }: NavTileProps) {
  const { navigate } = useNavigation();
  const open = () =>
    screenName && navigate(...toDestination(screenName, { title: row.title, contentKey }));
  return <NavigationListItem {...row} onPress={row.onPress ?? open} />;
}
