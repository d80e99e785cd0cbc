import { recognitionSchema } from '@demo/services/recognition/recognitionSchema';
import { Kind, print, validate, type FieldNode, type OperationDefinitionNode } from 'graphql';
import { createSurveyDocument } from './createSurveyDocument';
import { editSurveyDocument } from './editSurveyDocument';
import { getPreProcessResultDocument } from './getPreProcessResultDocument';
import { getSurveyProcessResult } from './getSurveyProcessResult';
import { onSurveyChangesDocument } from './onSurveyChangesDocument';
import { processSurveyDocument } from './processSurveyDocument';
import { queryExpectedShelfCount } from './queryExpectedShelfCount';
import { requestPreProcessDocument } from './requestPreProcessDocument';
import { requestPreProcessLinksDocument } from './requestPreProcessLinksDocument';

test.each([
  ['mutation', 'createSurvey', createSurveyDocument],
  ['mutation', 'requestPreProcess', requestPreProcessDocument],
  ['query', 'requestPreProcessLinks', requestPreProcessLinksDocument],
  ['query', 'getPreProcessResult', getPreProcessResultDocument],
  ['subscription', 'onSurveyChanges', onSurveyChangesDocument],
  ['mutation', 'processSurvey', processSurveyDocument],
  ['query', 'getSurveyProcessResult', getSurveyProcessResult],
  ['mutation', 'editSurvey', editSurveyDocument],
  ['query', 'getExpectedShelfCount', queryExpectedShelfCount],
])('the service understands the %s %s', (kind, name, document) => {
  expect(validate(recognitionSchema, document)).toEqual([]);

  const operations = document.definitions.filter(
    (definition): definition is OperationDefinitionNode =>
      definition.kind === Kind.OPERATION_DEFINITION,
  );
  expect(operations).toHaveLength(1);
  const [operation] = operations;
  const [rootField] = operation.selectionSet.selections as FieldNode[];
  expect([operation.operation, operation.name?.value, rootField.name.value]).toEqual([
    kind,
    name,
    name,
  ]);
  expect(rootField.arguments?.map(print)).toEqual(
    operation.variableDefinitions?.map(
      ({ variable }) => `${variable.name.value}: ${print(variable)}`,
    ),
  );
});
