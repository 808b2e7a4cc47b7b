import { useState } from 'react';

/** The present value, or the last one as long as there is none: what was found stays in sight while a text changes. */
export function useLast<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
