import { mobile } from 'config/copy/mobile';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';

export function DaysUntilRefresh({ daysRemaining = 0 }: { daysRemaining?: number }) {
  if (daysRemaining < 1) return null;
  return (
    <StylableSection name="days-until-refresh" marginTopSize="l" showGutter>
      <Text type="body2" testID="days-until-data-refresh">
        {mobile.dataRefresh}{' '}
        <Text type="body2" bold>
          {`${daysRemaining}\u00a0${daysRemaining === 1 ? mobile.day : mobile.days}`}
        </Text>
      </Text>
    </StylableSection>
  );
}
