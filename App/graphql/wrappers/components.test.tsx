/*
 * Renders one generated query in two ways, as a component with a function child and as a wrapper
 * around a component, and expects the same first name from both.
 */
import { ApolloProvider } from '@apollo/client';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startTestServer } from '@/testing/startTestServer';
import { getApolloClient } from '../client';
import { FirstLastNameComponent, withFirstLastName } from '../generated/components';
import type { FirstLastNameQuery } from '../generated/operations';

// The library calls both outdated.
jest.spyOn(console, 'warn').mockImplementation();

const Name = ({ data }: { data?: FirstLastNameQuery }) => <Text>{data?.globalIdentityProfile?.firstName}</Text>;
/**
 * The first call takes the options, here none; the second takes the component that receives
 * `data`.
 */
const NameOfMember = withFirstLastName()(Name);

it.each([
  ['a child that is a function', <FirstLastNameComponent key="1">{Name}</FirstLastNameComponent>],
  ['a component around another one', <NameOfMember key="2" />],
])('hands an answer to %s', async (_, element) => {
  startTestServer();
  render(<ApolloProvider client={getApolloClient()}>{element}</ApolloProvider>);
  // `findByText` waits, as `data` is undefined until the answer arrives.
  expect(await screen.findByText('Sam')).toBeTruthy();
});
