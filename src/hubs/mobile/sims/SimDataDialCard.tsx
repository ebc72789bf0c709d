import { mobile } from 'config/copy/mobile';
import type { Plan } from '../shared/Plan';
import type { RollFlags } from '../shared/params';
import { describeSim } from './describeSim';
import { SimDataDial } from './SimDataDial';
import { SimTile } from './SimTile';
import { type SimCtaMap, useOpenSim } from './useOpenSim';

const texts = mobile.simDataDialCarousel.simDataDialCard;

type Props = RollFlags & {
  sim: Plan;
  /** The position in the carousel, counted from 0. */
  simPosition: number;
  accessibilityLabelSuffix: string;
  ctaMap: SimCtaMap;
};

export function SimDataDialCard(props: Props) {
  const { sim, simPosition, accessibilityLabelSuffix: suffix, ctaMap, ...rollFlags } = props;
  const open = useOpenSim(ctaMap, rollFlags);
  const { face, opens, ...tile } = describeSim(sim, simPosition, suffix);

  return (
    <SimTile
      {...tile}
      picture={face === 'dial' ? undefined : face}
      hiddenText={sim.isRestricted ? texts.restrictedSim : undefined}
      isTitlePII
      onPress={() => open(sim, simPosition, opens)}
      testID={`sim-data-dial-tile-${sim.index}`}
    >
      {face === 'dial' && (
        <SimDataDial
          remainingAllowance={sim.remainingAllowance}
          totalAllowance={sim.totalAllowance}
          isUnlimited={sim.isUnlimited}
          isKnown={sim.isDataKnown}
          percentageRemaining={sim.isUnlimited ? 100 : sim.percentageRemaining}
        />
      )}
    </SimTile>
  );
}
