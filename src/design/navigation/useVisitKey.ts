import { useState } from 'react';

/**
 * Returns a key that changes each time a link opens the screen again, even if the link is the same. The
 * screen then starts anew, and does not stay as the customer has left it.
 */
export function useVisitKey(params?: object) {
  const [visit, setVisit] = useState({ params, count: 1 });
  if (params !== visit.params) setVisit({ params, count: visit.count + 1 });
  return visit.count;
}
