import { getRandomValues } from 'expo-crypto';

// The phones' JavaScript engine has no such source, and identifiers need one.
globalThis.crypto ??= {} as Crypto;
globalThis.crypto.getRandomValues ??= getRandomValues as Crypto['getRandomValues'];
