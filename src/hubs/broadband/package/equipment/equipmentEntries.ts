import type { PodHelpers } from 'content/pod';
import {
  BroadbandProductExtra_AmplePod,
  BroadbandProductExtra_HubPexilBooster,
  BroadbandProductExtra_OrvoBrioBooster,
  BroadbandProductExtra_WirelessBooster,
  BroadbandProducts_HubLunet,
  BroadbandProducts_HubMurra,
  BroadbandProducts_HubNova,
  BroadbandProducts_HubPexil,
  BroadbandProducts_HubTovik,
  BroadbandProducts_HubZarel,
  BroadbandProducts_HubZtr40,
  type Product,
} from 'core/products';
import { findHeld } from 'core/products/findHeld';

type Entry = { scid: string; priority: number; contentStackKey: string };

export type EquipmentItem = { title: string; image: { url: string; caption?: string } };

const mapBroadbandProductToContentKey = (
  family: Record<string, string>,
  priority: number,
  contentStackKey: string,
) => Object.values(family).map((scid) => [scid, { scid, priority, contentStackKey }] as const);

/**
 * Maps product codes to their CMS section and their position in the list. Hubs come before pods and
 * boosters.
 */
const broadbandProductContentStackMappings = new Map<unknown, Entry>([
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubTovik, 1, 'hubtovik'),
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubZarel, 2, 'hubzarel'),
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubMurra, 3, 'hubmurra'),
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubPexil, 4, 'hubpexil'),
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubLunet, 5, 'hublunet'),
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubNova, 6, 'hubnova'),
  ...mapBroadbandProductToContentKey(BroadbandProducts_HubZtr40, 7, 'hubZtr40'),
  ...mapBroadbandProductToContentKey(BroadbandProductExtra_AmplePod, 100, 'amplePod'),
  ...mapBroadbandProductToContentKey(BroadbandProductExtra_HubPexilBooster, 101, 'pexilBooster'),
  ...mapBroadbandProductToContentKey(BroadbandProductExtra_WirelessBooster, 102, 'wirelessBooster'),
  ...mapBroadbandProductToContentKey(BroadbandProductExtra_OrvoBrioBooster, 103, 'brioBooster'),
]);

const getBroadbandProductEntry = (code: Product['reference']) =>
  broadbandProductContentStackMappings.get(code);

/** Returns the entries of all hardware that the customer uses or has ordered. */
export const broadbandEquipment = (products: readonly Product[] = []) =>
  findHeld(products.filter(({ reference }) => getBroadbandProductEntry(reference))).flatMap(
    ({ reference }) => getBroadbandProductEntry(reference) ?? [],
  );

export const sortBroadbandEquipment = (entries: Entry[] = []) =>
  entries.sort((one, other) => one.priority - other.priority);

/** Skips entries whose CMS section has no name or no image. */
export const formatSections = (entries: readonly Entry[], getSection: PodHelpers['getSection']) =>
  entries.flatMap(({ contentStackKey }): EquipmentItem[] => {
    const { heading: title, media } = getSection(contentStackKey) ?? {};
    const { url, description: caption } = media?.[0]?.asset ?? {};
    return title && url ? [{ title, image: { url, caption } }] : [];
  });
