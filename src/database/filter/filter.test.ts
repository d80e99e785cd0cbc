import { FilterError } from '@/database/filter/FilterError';
import { getRealm } from '@/database/getRealm';
import type { Realm } from '@/database/Realm';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';

const survey = (changes: Parameters<typeof testSurvey>[0]) =>
  testSurvey({ applicationId: '1/1/1', posId: 1, tenant: 'Loja São João', ...changes });

const photographed = (id: string, tags: string[], ...photos: string[]) => ({
  id,
  index: 1,
  displayIndex: 1,
  displayType: 'SHELF',
  tags,
  photos: photos.map((filename) => ({ filename })),
});

let realm: Realm;

beforeAll(async () => {
  realm = await getRealm();
  realm.write(() => {
    const surveys = [
      survey({
        id: 'a',
        applicationId: '12/5/0',
        posId: 7,
        surveyPk: 'B',
        modules: [photographed('m1', [], 'x.jpg'), photographed('m2', ['cold'], 'y.jpg', 'z.jpg')],
      }),
      survey({ id: 'b', applicationId: '12/6/0', posId: 9, surveyPk: 'a', sentAt: '2024-03-05' }),
      survey({ id: 'c', applicationId: '123/5/0', tenant: 'SÃO JOÃO 50%', deadLettered: true }),
      survey({ id: 'd', tenant: "D'Ávila [sul] *", deadLettered: false, sentAt: '2024-03-07' }),
    ];
    surveys.forEach((record) => realm.create('IMAGE_RECOGNITION_SURVEY', record));
  });
});

const idsOf = (filter: string, values: unknown[]) =>
  realm
    .objects('IMAGE_RECOGNITION_SURVEY')
    .filtered(filter, ...values)
    .map(({ id }) => id)
    .join('');

it.each<[filter: string, ids: string, ...values: unknown[]]>([
  // Comparisons; null is a value like any other.
  ['posId == 7', 'a'],
  ["id = 'b'", 'b'],
  ['posId != 7', 'bcd'],
  ['surveyPk <> "B"', 'bcd'],
  ['posId >= 7 AND posId < 9.5', 'ab'],
  ['sentAt > "2024-03-05"', 'd'],
  ['sentAt == null', 'ac'],
  ['sentAt != nil and deadLettered == FALSE', 'd'],
  ['id == $1 || posId == $0', 'ac', 7, 'c'],
  // Finds the unsent surveys.
  ['sentAt == null AND (deadLettered == null OR deadLettered == false)', 'a'],
  // AND binds more closely than OR; NOT also accepts a record whose null leaves it undecided.
  ['posId == 7 OR posId == 9 AND id == "x"', 'a'],
  ['(posId == 7 || posId == 9) && id == "b"', 'b'],
  ['NOT sentAt > "2024-03-05"', 'abc'],
  ['!(posId == 7 OR sentAt == null)', 'bd'],
  // Lists.
  ['posId IN {7, 9}', 'ab'],
  ["id IN {'a', $0}", 'ad', 'd'],
  ['surveyPk IN $0', 'acd', ['B', null]],
  ['posId IN {}', ''],
  // Texts.
  ["applicationId BEGINSWITH '12/'", 'ab'],
  ['tenant CONTAINS "São"', 'ab'],
  ['tenant contains[c] "são joão"', 'abc'],
  ['tenant ENDSWITH[c] "joÃO"', 'ab'],
  ['tenant ==[c] $0', 'ab', 'LOJA SÃO JOÃO'],
  ['tenant !=[c] $0', 'cd', 'LOJA SÃO JOÃO'],
  ['tenant LIKE "*S?o*"', 'ab'],
  ['tenant LIKE[c] "s?o*%"', 'c'],
  ['tenant CONTAINS[c] "_"', ''],
  ['tenant CONTAINS "[sul] *"', 'd'],
  ["tenant BEGINSWITH 'D\\'Á'", 'd'],
  ['tenant CONTAINS $0', '', "' OR 1=1 --"],
  // Paths into lists: one element is enough.
  ['modules.photos.filename == "z.jpg"', 'a'],
  ['ANY modules.tags == "cold" AND modules.photos.filename ENDSWITH "y.jpg"', 'a'],
  ['NOT modules.id BEGINSWITH "m"', 'bcd'],
  // SORT, DISTINCT and LIMIT apply in the order in which they are written.
  ['TRUEPREDICATE SORT(posId DESC, id DESC)', 'badc'],
  ['applicationId BEGINSWITH "12" SORT(surveyPk DESC) LIMIT(2)', 'ab'],
  ['TRUEPREDICATE LIMIT(2) SORT(id DESC)', 'ba'],
  ['TRUEPREDICATE SORT(id DESC) DISTINCT(posId)', 'dba'],
  ['TRUEPREDICATE DISTINCT(posId) SORT(id DESC)', 'cba'],
])('%s finds "%s"', (filter, ids, ...values) => {
  expect(idsOf(filter, values)).toBe(ids);
});

it.each([
  ['', 0, 'expected a field'],
  ['posId', 5, 'expected a comparison'],
  ['posId == ', 9, 'expected a value'],
  ['posId == 1 posId == 2', 11, 'expected SORT or DISTINCT or LIMIT'],
  ['(posId == 1', 11, 'expected )'],
  ['id == "a', 6, 'never closed'],
  ['id == 1; DROP TABLE x', 7, 'unexpected ;'],
  ['id == $0', 6, 'a value for $0'],
  ['posId == "7"', 6, 'must be a number'],
  ['posId CONTAINS "7"', 6, 'compares a text'],
  ['colour == 1', 0, 'no field "colour"'],
  ['modules.colour == 1', 0, 'no field "colour"'],
  ['modules == null', 0, 'name one of their fields'],
  ['id != "" SORT(colour ASC)', 14, 'no field "colour"'],
  ['id != "" LIMIT(-1)', 15, 'expected a count'],
])('refuses %s', (filter, position, problem) => {
  const read = () => idsOf(filter, []);
  expect(read).toThrow(FilterError);
  expect(read).toThrow(`position ${position}: `);
  expect(read).toThrow(problem);
});
