import { Button } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { StepButtons } from '../StepButtons';
import { SingleSelectionButtonList } from './SingleSelectionButtonList';

type Option<Next> = { title: string; value: number; nextScreen?: Next };

type Props<Next> = {
  /** Tells screen readers what is being chosen. */
  accessibilityLabel: string;
  options: readonly Option<Next>[];
  ctaText: string;
  onCtaPress: (option: Option<Next>) => void;
};

/** Renders options and a button, which is enabled once an option is chosen. */
export function SingleOptionSelector<Next>({
  accessibilityLabel,
  options,
  ctaText,
  onCtaPress,
}: Props<Next>) {
  const [value, setValue] = useState<number>();
  const chosen = options.find((option) => option.value === value);

  return (
    <>
      <SingleSelectionButtonList
        accessibilityLabel={accessibilityLabel}
        data={options}
        selectedValue={value}
        onValueChange={setValue}
        testID="text-selection-radio-button"
      />
      <StepButtons>
        <Button
          text={ctaText}
          disabled={!chosen}
          analyticsElement={elements.continue}
          onPress={() => chosen?.nextScreen && onCtaPress(chosen)}
          testID="text-selection-continue-button"
        />
      </StepButtons>
    </>
  );
}
