import crown from 'assets/icons/crown.svg';
import crownFilled from 'assets/icons/crown-filled.svg';
import doorbellSpeaker from 'assets/icons/doorbell-speaker.svg';
import doorbellSpeakerFilled from 'assets/icons/doorbell-speaker-filled.svg';
import house from 'assets/icons/house.svg';
import houseFilled from 'assets/icons/house-filled.svg';
import router from 'assets/icons/router.svg';
import routerFilled from 'assets/icons/router-filled.svg';
import shield from 'assets/icons/shield.svg';
import shieldFilled from 'assets/icons/shield-filled.svg';
import smartphone from 'assets/icons/smartphone.svg';
import smartphoneFilled from 'assets/icons/smartphone-filled.svg';
import tv from 'assets/icons/tv.svg';
import tvFilled from 'assets/icons/tv-filled.svg';
import { createIcon, type IconDrawing } from 'design/icons';
import { HubScreen } from './HubScreen';

type TabIcons = { outline: IconDrawing; filled: IconDrawing };

const icons = (outline: Drawing, filled: Drawing): TabIcons => ({
  outline: createIcon(outline),
  filled: createIcon(filled),
});

type Drawing = Parameters<typeof createIcon>[0];

/** The selected tab has the filled icon. */
export const tabIcons: Record<HubScreen, TabIcons> = {
  [HubScreen.Home]: icons(house, houseFilled),
  [HubScreen.TV]: icons(tv, tvFilled),
  [HubScreen.Broadband]: icons(router, routerFilled),
  [HubScreen.Mobile]: icons(smartphone, smartphoneFilled),
  [HubScreen.SMART_HOME]: icons(doorbellSpeaker, doorbellSpeakerFilled),
  [HubScreen.PROTECT]: icons(shield, shieldFilled),
  [HubScreen.VIP]: icons(crown, crownFilled),
};
