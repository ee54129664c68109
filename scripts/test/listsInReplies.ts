import { isCallExpression, type Node } from 'typescript/ast';
import { API, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';

/**
 * Prints the names of the lists that replies must have, of those that they may lack, and of all else that they hold. Only the
 * compiler can tell: types are put together from others, and those of requests look alike.
 */
const names = { required: new Set(), optional: new Set(), others: new Set() };
const seen = new Set<number>();

const api = new API();
const [project] = api.createSnapshot({ openProjects: ['tsconfig.json'] }).getProjects();
if (!project) throw new Error('There is no project');
const { checker, program } = project;
for (const path of program.getRootFileNames()) {
  const file = program.getSourceFile(path);
  const hasEndpoints = /\b(injectEndpoints|createApi)\b/.test(file?.text ?? '');
  if (file && hasEndpoints && !path.includes('.test.')) readEndpoints(file);
}
api.close();
process.stdout.write(
  JSON.stringify(names, (_, value) => (value instanceof Set ? [...value] : value)),
);

function readEndpoints(node: Node) {
  if (isCallExpression(node) && /^(injectEndpoints|createApi)$/.test(nameOf(node.expression))) {
    const endpoints = memberOf(checker.getTypeAtLocation(node), 'endpoints');
    for (const endpoint of endpoints?.getProperties() ?? []) {
      const definition = endpoint.declarations[0]?.resolve();
      // It puts its reply together by itself.
      if (definition && find('queryFn', definition)) continue;
      const reader = definition && find('transformResponse', definition);
      const [signature] = reader ? checker.getTypeAtLocation(reader).getCallSignatures() : [];
      const reply = signature
        ? checker.getParameterType(signature, 0)
        : memberOf(memberOf(checker.getTypeOfSymbol(endpoint), 'Types'), 'ResultType');
      if (reply) readReply(reply, signature !== undefined);
    }
  }
  node.forEachChild(readEndpoints);
}

function find(name: string, node: Node): Node | undefined {
  return nameOf(node) === name ? node : node.forEachChild((child) => find(name, child));
}

function nameOf(node: Node): string {
  const { name, text } = node as { name?: Node; text?: string };
  return name ? nameOf(name) : (text ?? '');
}

function memberOf(type: Type | undefined, name: string) {
  return type && checker.getTypeOfPropertyOfType(type.getNonNullableType(), name);
}

/** @param isFilledIn Whoever reads it finds the lists that it lacks itself. */
function readReply(type: Type, isFilledIn = false) {
  for (const part of partsOf(type)) {
    if (seen.has(part.id)) continue;
    seen.add(part.id);
    if (part.isTypeReference() && isList(part)) {
      for (const one of checker.getTypeArguments(part)) readReply(one);
    } else if (part.flags & (TypeFlags.Object | TypeFlags.Intersection)) {
      const values = part.getStringIndexType();
      if (values) readReply(values);
      for (const member of part.getProperties()) {
        const memberType = checker.getTypeOfSymbol(member);
        if (!partsOf(memberType).some(isList)) names.others.add(member.name);
        else if (!(member.flags & SymbolFlags.Optional)) names.required.add(member.name);
        else if (!isFilledIn) names.optional.add(member.name);
        readReply(memberType);
      }
    }
  }
}

function isList(type: Type) {
  return checker.isArrayType(type) || type.isTupleType();
}

function partsOf(type: Type): readonly Type[] {
  const told = type.getNonNullableType();
  return told.isUnionType() ? told.getTypes() : [told];
}
