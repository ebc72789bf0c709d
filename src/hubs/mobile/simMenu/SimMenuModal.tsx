import type { StackScreenProps } from '@react-navigation/stack';
import { mobile } from 'config/copy/mobile';
import { CmsPageVariant } from 'content/page';
import { Pod } from 'content/pod';
import { DynamicHeightModal } from 'design/sheets';
import { screens } from 'helpers/analyticsKeys';
import { HUB_PAGE } from '../shared/hubPage';
import type { RollFlagParams, SimRecord } from '../shared/params';
import { SheetError } from '../shared/SheetError';
import { type SimPosition, withSimPosition } from '../shared/simPosition';
import { SimMenuTiles } from './SimMenuTiles';
import { useSim } from './useSim';

type Params = RollFlagParams & { sim?: SimRecord | string; simPosition?: SimPosition };

/** The menu of one SIM, for rolling data into it and for managing it. */
export function SimMenuModal({ route }: StackScreenProps<{ sheet: Params | undefined }>) {
  const { sim: given, simPosition, ...rollFlags } = route.params ?? {};
  const sim = useSim(given);
  const name = withSimPosition(screens.simMenuModal, simPosition);

  return (
    <DynamicHeightModal
      title={sim?.friendlyName || sim?.phoneNumber}
      accessibilityLabel={mobile.simDataDialCarousel.yourSim}
      isTitlePII
      isFirstScreen
      trackedScreen={name}
      testID={name}
    >
      {({ navigateWithAnimation }) =>
        sim ? (
          <CmsPageVariant cmsPageKey={HUB_PAGE} alwaysRender>
            <Pod podKey=".sim.action.menu">
              <SimMenuTiles
                {...rollFlags}
                sim={sim}
                navigateWithAnimation={navigateWithAnimation}
              />
            </Pod>
          </CmsPageVariant>
        ) : (
          <SheetError />
        )
      }
    </DynamicHeightModal>
  );
}
