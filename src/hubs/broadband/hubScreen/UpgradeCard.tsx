import { broadbandHub } from 'config/copy/broadband';
import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { type IconDrawing, Tick } from 'design/icons';
import { DetailListTile } from 'design/tiles';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../network/opening';

type Props = {
  title: string;
  ctaText: string;
  details: readonly string[];
  /** One icon for each detail, in the same order. */
  icons: readonly IconDrawing[];
  analyticsElement: string;
};

/** Advertises the Wi-Fi pack in place of a tile that only works with it. */
export function UpgradeCard({ details, icons, ...card }: Props) {
  const { navigate } = useCorvNavigation();
  return (
    <Pod podKey="zuviz3.wifiPackUpgradeTile">
      <PodButton ctaKey=".cta">
        {({ url }) => (
          <DetailListTile
            {...card}
            iconTextList={details.map((text, row) => ({ text, icon: icons[row] ?? Tick }))}
            gradient="bbPrimaryGradient"
            onPress={() =>
              navigate(ScreenNames.WEB_VIEW_MODAL, { title: broadbandHub.helpPageHeading, url })
            }
            testID={card.analyticsElement}
          />
        )}
      </PodButton>
    </Pod>
  );
}
