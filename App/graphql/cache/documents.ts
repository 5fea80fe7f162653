import {
  createFragmentMap,
  getDefaultValues,
  getFragmentDefinitions,
  getFragmentFromSelection,
  getMainDefinition,
  hasDirectives,
  isField,
  removeDirectivesFromDocument,
  shouldInclude,
} from '@apollo/client/utilities';
import { type DocumentNode, type FieldNode, Kind, type SelectionSetNode } from 'graphql';

/** The variables that a document is answered with: those given over its defaults. */
export const withDefaults = (document: DocumentNode, variables?: Record<string, unknown>) => {
  const definition = getMainDefinition(document);
  return definition.kind === Kind.OPERATION_DEFINITION ? { ...getDefaultValues(definition), ...variables } : variables;
};

/** The fields that a document selects at its root, also through fragments. */
export const rootFieldsOf = (document: DocumentNode, variables?: Record<string, unknown>): FieldNode[] => {
  const fragments = createFragmentMap(getFragmentDefinitions(document));
  const fieldsOf = ({ selections }: SelectionSetNode): FieldNode[] =>
    selections.flatMap((selection) => {
      if (!shouldInclude(selection, variables)) return [];
      if (isField(selection)) return [selection];
      const fragment = getFragmentFromSelection(selection, fragments);
      return fragment ? fieldsOf(fragment.selectionSet) : [];
    });
  return fieldsOf(getMainDefinition(document).selectionSet);
};

const serverParts = new WeakMap<DocumentNode, DocumentNode | null>();

/** A document without its client-only fields; null when nothing is left to ask a server for. */
export const serverPartOf = (document: DocumentNode): DocumentNode | null => {
  let part = serverParts.get(document);
  if (part === undefined) {
    const isMixed = hasDirectives(['client'], document);
    part = isMixed ? removeDirectivesFromDocument([{ name: 'client', remove: true }], document) : document;
    serverParts.set(document, part);
  }
  return part;
};
