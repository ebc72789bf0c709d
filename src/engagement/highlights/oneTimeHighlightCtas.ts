import { type NavigationAction, StackActions } from '@react-navigation/native';
import { navigateToAppStore } from 'engagement/appUpdate/navigateToAppStore';
import { ScreenNames } from 'helpers/screens';
import type { HighlightSlide } from './highlightSlides';

type Press = {
  navigation: { dispatch(action: NavigationAction): void; goBack(): void };
  /** Slides the sheet away, then goes back. */
  closePanel?: () => void;
  transformedCarouselSections?: HighlightSlide[];
  oneTimeHighlightPodKey?: string;
};

export type SlidesParams = { sections?: HighlightSlide[]; currentHighlight?: string };

const defaultCtaFunction = ({ navigation, closePanel }: Press) =>
  closePanel ? closePanel() : navigation.goBack();

/** Maps a highlight's id to the action of its "show me how" button. */
const oneTimeHighlightCtas = new Map<string, (press: Press) => void>(
  Object.entries({
    renameDevice(press: Press) {
      const { transformedCarouselSections: sections, oneTimeHighlightPodKey } = press;
      if (!sections?.length) return defaultCtaFunction(press);
      const params: SlidesParams = { sections, currentHighlight: oneTimeHighlightPodKey };
      // Replaces the sheet, so that closing the slides leads back to the hub.
      press.navigation.dispatch(
        StackActions.replace(ScreenNames.ONE_TIME_HIGHLIGHT_CAROUSEL, params),
      );
    },

    suggestedUpgrade({ closePanel }: Press) {
      closePanel?.();
      navigateToAppStore();
    },
  }),
);

export const findHighlightCta = (id = '') => oneTimeHighlightCtas.get(id) ?? defaultCtaFunction;
