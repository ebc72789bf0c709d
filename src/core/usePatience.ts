import { useEffect, useState } from 'react';

/** True at first, and false once so many milliseconds have passed since the wait began. */
export function usePatience(milliseconds: number, hasBegun = true) {
  const [isPatient, setIsPatient] = useState(true);

  useEffect(() => {
    if (!hasBegun) return;
    const timer = setTimeout(() => setIsPatient(false), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, hasBegun]);

  return isPatient;
}
