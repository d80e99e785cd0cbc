import { useCallback, useMemo, useState } from 'react';

/** Remembers which dropdowns of the form are open, and closes them all on a touch elsewhere. */
export function useDropdown() {
  const [isAssortmentOpen, setAssortmentOpen] = useState(false);
  const [isPriceTagOpen, setPriceTagOpen] = useState(false);
  const closeAllDropdowns = useCallback(() => {
    setAssortmentOpen(false);
    setPriceTagOpen(false);
  }, []);
  return useMemo(
    () => ({
      assortment: { open: isAssortmentOpen, setOpen: setAssortmentOpen },
      priceTag: { open: isPriceTagOpen, setOpen: setPriceTagOpen },
      closeAllDropdowns,
    }),
    [isAssortmentOpen, isPriceTagOpen, closeAllDropdowns],
  );
}
