import { useEffect, useState } from 'react';

/** True at first, and false once so many milliseconds have passed. */
export function usePatience(milliseconds: number) {
  const [isPatient, setIsPatient] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);

  return isPatient;
}
