import { elements, sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics as format } from 'helpers/formatStringForAdobeAnalytics';
import type { Tile, TileList } from 'telemetry/analytics/tiles';
import type { Handset } from '../shared/Handset';
import type { Plan } from '../shared/Plan';
import type { Plans } from '../shared/Plans';

function nameSim({ isSeamlessPreactive, status }: Plan, index: number) {
  if (isSeamlessPreactive) return `${elements.installEsimPlan}-${index + 1}`;
  const words = (status ?? '').replace(/IS_/gi, '').replaceAll('_', '-');
  return `sim-tile-${index + 1}-${format(words)}`;
}

function nameAddSim(plans?: Plans) {
  if (!plans?.hasVisibleSims) return [elements.addSimCard];
  return plans.hasMaxSims ? [] : [elements.addExtraSimCard];
}

const nameHandset = ({ manufacturer, model }: Handset, index: number) =>
  `handset-tile-${index + 1}-${format(manufacturer)}-${format(model)}`;

const toTile = (analyticsElement: string) => ({ analyticsElement });

type Shown = { heroTitle: string; offers: readonly Tile[]; plans?: Plans; handsets?: Handset[] };

/** Lists the tiles that the hub shows, under their analytics names. */
export function listHubTiles({ heroTitle, offers, plans, handsets = [] }: Shown): TileList {
  const sims = [...(plans?.orderPreactiveFirst.map(nameSim) ?? []), ...nameAddSim(plans)];
  return [
    { key: sections.hero, value: toTile(format(heroTitle)) },
    { key: sections.moreForYou, value: offers },
    { key: sections.yourSims, value: sims.map(toTile) },
    { key: sections.mobileDevices, value: handsets.map(nameHandset).map(toTile) },
  ];
}
