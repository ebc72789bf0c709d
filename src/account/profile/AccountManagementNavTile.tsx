import { useNavigation } from '@react-navigation/native';
import { NavigationListItem, type NavigationListItemProps } from 'design/lists/NavigationListItem';
import { type ScreenName, toDestination } from 'design/navigation';

export type NavTileProps = NavigationListItemProps & {
  screenName?: ScreenName;
  /** Picks one of the account's web pages. */
  contentKey?: string;
};

/** A row that opens its screen, unless it is given something else to do. */
export function AccountManagementNavTile({ screenName, contentKey = '', ...row }: NavTileProps) {
  const { navigate } = useNavigation();
  const open = () =>
    screenName && navigate(...toDestination(screenName, { title: row.title, contentKey }));
  return <NavigationListItem {...row} onPress={row.onPress ?? open} />;
}
