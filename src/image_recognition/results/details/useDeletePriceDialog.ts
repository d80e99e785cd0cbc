import { useState } from 'react';

/** Holds the removal of a price until the promoter has confirmed it. */
export function useDeletePriceDialog() {
  const [held, setHeld] = useState<{ remove: () => void }>();
  return {
    visible: !!held,
    open: (remove: () => void) => setHeld({ remove }),
    onKeep: () => setHeld(undefined),
    onDelete: () => {
      setHeld(undefined);
      held?.remove();
    },
  };
}
