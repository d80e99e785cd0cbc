import { useState } from 'react';

type Answers = Record<string, string>;

/** The typed and chosen values, kept only while the form is shown. */
export function useProductLineRegisterScreen() {
  const [name, setName] = useState('');
  const [brand, setBrand] = useState('');
  const [category, setCategory] = useState('');
  const [barcode, setBarcode] = useState('');
  const [answers, setAnswers] = useState<Answers>({});
  const [otherTexts, setOtherTexts] = useState<Answers>({});

  const setAnswer = (key: string, value: string) =>
    setAnswers((current) => ({ ...current, [key]: value }));
  const setOtherText = (key: string, text: string) =>
    setOtherTexts((current) => ({ ...current, [key]: text }));

  return {
    name,
    setName,
    brand,
    setBrand,
    category,
    setCategory,
    barcode,
    setBarcode,
    answers,
    setAnswer,
    otherTexts,
    setOtherText,
  };
}
