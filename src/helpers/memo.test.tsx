import { render } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { memo } from './memo';

type Props = { value: number; report: (value: number) => void };

const Reporter = memo(function Reporter({ value, report }: Props) {
  const reportValue = useEffectEvent(() => report(value));
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each new value
  useEffect(() => reportValue(), [value]);
  return null;
});

test('the effect events of a memoised component use its latest props', () => {
  const report = jest.fn();
  const { rerender } = render(<Reporter value={1} report={report} />);
  rerender(<Reporter value={2} report={report} />);
  expect(report.mock.calls).toEqual([[1], [2]]);
});
