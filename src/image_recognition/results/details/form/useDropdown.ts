import { useCallback, useMemo, useState } from 'react';

/** Which of the form's lists are open; a touch anywhere else closes them. */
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
