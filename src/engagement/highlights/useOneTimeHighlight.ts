import { type HighlightHub, readOneTimeHighlights, useRemoteSetting } from 'config/remote';
import { useAppDispatch, useAppSelector } from 'core/store';
import { UserInteraction, updateUserInteraction } from 'core/store/appStatusSlice';
import { useState } from 'react';
import { removeStaleHighlight, selectHighlightForHub } from './highlightChoice';
import { findHighlightCta } from './oneTimeHighlightCtas';

const interaction = UserInteraction.ONE_TIME_HIGHLIGHT;

/**
 * A hub passes `originHub` to get its next highlight. The sheet and the slides pass the highlight
 * that they show as `currentHighlight`.
 */
type Options = { originHub?: HighlightHub; currentHighlight?: string };

/** Introduces a feature once per device. */
export function useOneTimeHighlight({ originHub, currentHighlight }: Options) {
  const dispatch = useAppDispatch();
  const remoteConfigHighlights = readOneTimeHighlights(useRemoteSetting('ONE_TIME_HIGHLIGHT'));
  const viewedHighlights =
    useAppSelector(({ appStatus }) => appStatus.userInteractions[interaction]) ?? [];

  const id =
    currentHighlight ??
    (originHub && selectHighlightForHub({ remoteConfigHighlights, viewedHighlights, originHub }));
  const [showOneTimeHighlight, setShowOneTimeHighlight] = useState(!!id);

  function dismissOneTimeHighlight() {
    setShowOneTimeHighlight(false);
    if (!id) return;
    const value = removeStaleHighlight({
      remoteConfigHighlights,
      viewedHighlights: [...viewedHighlights, id],
    });
    dispatch(updateUserInteraction({ interaction, value }));
  }

  return {
    showOneTimeHighlight,
    oneTimeHighlightPodKey: id,
    dismissOneTimeHighlight,
    onCtaPress: findHighlightCta(id),
  };
}
