import { useNavigation } from '@react-navigation/native';
import { mobile } from 'config/copy/mobile';
import { environmentUrl } from 'config/urls';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { SimTile } from './SimTile';

const SHOP_PATH = '/shop/mobile/plans';

type Props = {
  ctaUrl?: string;
  doesUserHaveVisibleSim?: boolean;
  accessibilityLabelSuffix?: string;
};

export function AddSimCard({
  ctaUrl,
  doesUserHaveVisibleSim = false,
  accessibilityLabelSuffix = '',
}: Props) {
  const { navigate } = useNavigation();
  const { isUKCustomer } = useAppSelector(selectUser);
  const title = doesUserHaveVisibleSim ? mobile.addAnExtraSim : mobile.addSim;

  const openShop = () =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title,
      url: environmentUrl(ctaUrl || (isUKCustomer ? SHOP_PATH : `/ie${SHOP_PATH}`)),
      testID: 'sim-data-modal',
    });

  return (
    <SimTile
      title={title}
      picture="new"
      accessibilityLabel={`${title} ${accessibilityLabelSuffix}`.trim()}
      analyticsElement={doesUserHaveVisibleSim ? elements.addExtraSimCard : elements.addSimCard}
      onPress={openShop}
      testID="add-sim-tile"
    />
  );
}
