import { useAppDispatch, useAppSelector } from 'core/store';
import { type DismissableNamespace, dismissItem, uiSelector } from 'core/store/uiSlice';
import { createContext, type ReactNode, useContext, useMemo } from 'react';

type Dismissal = { dismiss(): void };

type Props = {
  id: string;
  namespace: DismissableNamespace;
  children?: ReactNode | ((dismissal: Dismissal) => ReactNode);
};

const DismissableContext = createContext<Dismissal | undefined>(undefined);

/** Returns the handle that dismisses the nearest `Dismissable`, or undefined outside of one. */
export const useDismissable = () => useContext(DismissableContext);

/** Renders its children until the customer dismisses them. A restart does not restore them. */
export function Dismissable({ id, namespace, children }: Props) {
  const dispatch = useAppDispatch();
  const isDismissed = useAppSelector((state) => uiSelector(state).isDismissed(namespace, id));
  const dismissal = useMemo(
    () => ({ dismiss: () => void dispatch(dismissItem({ namespace, id })) }),
    [dispatch, namespace, id],
  );

  if (isDismissed) return null;
  return (
    <DismissableContext value={dismissal}>
      {typeof children === 'function' ? children(dismissal) : children}
    </DismissableContext>
  );
}
