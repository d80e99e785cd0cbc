import { getRandomValues } from 'expo-crypto';

// The phones' JavaScript engine has no source of random numbers that is good enough for
// identifiers.
globalThis.crypto ??= {} as Crypto;
globalThis.crypto.getRandomValues ??= getRandomValues as Crypto['getRandomValues'];
