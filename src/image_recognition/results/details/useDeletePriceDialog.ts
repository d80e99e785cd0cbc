import { useState } from 'react';

/** Deletes a price only when the promoter has confirmed that. */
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
