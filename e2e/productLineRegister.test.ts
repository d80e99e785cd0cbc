import { openModule } from './openModule';

test.each(['android', 'ios'] as const)(
  'on %s a product line is filled in, with an answer that the list lacks',
  async (os) => {
    const page = await openModule('ProductLineRegisterScreen', { os, height: 640 });
    const choose = async (field: string, option: string) => {
      await page.getByRole('button', { name: field, exact: true }).click();
      await page.getByRole('radio', { name: option, exact: true }).dblclick();
      await page.getByRole('radio').first().waitFor({ state: 'detached' });
    };
    const name = page.getByRole('textbox', { name: 'Name' });
    const ownFlavour = page.getByRole('textbox', { name: 'Sabor' });

    await name.pressSequentially('x'.repeat(51));
    expect(await name.inputValue()).toHaveLength(50);
    await name.fill('Suco de manga');
    await page.getByRole('textbox', { name: 'Bar code' }).fill('7891000100103');
    await choose('Brand', 'Solvita');
    await choose('Category', 'Bebidas');
    await choose('É orgânico?', 'Yes');
    await choose('Tamanho', 'Grande');

    await choose('Sabor', 'Other');
    await ownFlavour.fill('Manga');
    await choose('Sabor', 'Uva');
    await ownFlavour.waitFor({ state: 'detached' });
    await choose('Sabor', 'Other');
    expect(await ownFlavour.inputValue()).toBe('Manga');

    await page.getByRole('button', { name: 'Save data' }).click();
    for (const answer of ['Solvita', 'Bebidas', 'Yes', 'Grande', 'Other']) {
      await page.getByRole('button').getByText(answer, { exact: true }).waitFor();
    }
    expect(await name.inputValue()).toBe('Suco de manga');
  },
);
